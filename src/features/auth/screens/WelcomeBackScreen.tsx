export { WelcomeBackContainer as default } from '../components/welcome_back/WelcomeBackContainer';
