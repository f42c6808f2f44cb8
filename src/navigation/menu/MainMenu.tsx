export const MainMenu = () => null;
