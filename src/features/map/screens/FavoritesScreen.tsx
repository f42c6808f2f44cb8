export { FavoritesContainer as default } from '../components/favourites/FavoritesContainer';
