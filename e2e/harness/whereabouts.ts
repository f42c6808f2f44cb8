/** A device that tells where it is: a short walk from the first of the demo's locations. */
export const IN_BERLIN = { geolocation: { latitude: 52.5183, longitude: 13.4081 }, permissions: ['geolocation'] };
