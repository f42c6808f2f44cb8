/** By the signal's strength in dBm. */
export const getWifiIcon = (rssi: number) => {
  if (rssi >= -50) return 'wifi-high';
  if (rssi >= -70) return 'wifi-medium';
  return rssi >= -80 ? 'wifi-low' : 'wifi-slash';
};
