export { FavoritesContainer as FavoritesScreen } from '../components/favourites/FavoritesContainer';
