/** In points. The disc, the ring and the halo of a pin are centred on its head, half of `markerWidth` from the top. */
export const markerWidth = 50;
export const markerHeight = 70;
/** The pin's body is 60 by 84; around it is room for its outline. */
export const pinSvgViewBoxWidth = 62;
export const pinSvgViewBoxHeight = 86;

export const gradientCircleDefaultSize = 38;
export const gradientCircleInsideProgressSize = 32;
export const progressCircleSize = 46;
export const progressCircleStrokeWidth = 4;

export const progressBarReduction = 8;
export const progressBarWidth = markerWidth - progressBarReduction;
export const progressBarHeight = 14;

/** Of a cluster's bubble and of a selected pin's halo. */
export const markerContainerSize = 62;
export const clusterContentCircle = 48;
