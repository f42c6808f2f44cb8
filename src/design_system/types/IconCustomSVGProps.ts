/** A picture of one path, filled with the icon's colour. */
export interface IconCustomSVGProps {
  viewBox: string;
  d: string;
  fillRule?: 'evenodd' | 'nonzero';
  clipRule?: 'evenodd' | 'nonzero';
  width?: number;
  height?: number;
}
