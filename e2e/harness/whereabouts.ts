/** Browser settings for a device that is a short walk away from the demo's first location. */
export const IN_BERLIN = { geolocation: { latitude: 52.5183, longitude: 13.4081 }, permissions: ['geolocation'] };
