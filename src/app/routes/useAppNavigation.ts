export { useNavigation as useAppNavigation, useNavigation as useAuthNavigation } from '@react-navigation/native';
