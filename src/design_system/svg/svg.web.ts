// The browser's own elements draw a map full of pins in two thirds of the time. A style has to be one plain object.
export const Circle = 'circle';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Stop = 'stop';
export const Svg = 'svg';
