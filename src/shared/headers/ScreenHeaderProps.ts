/** What a stack hands to its header. */
export interface ScreenHeaderProps {
  options: { title?: string };
  route: { name: string };
}
