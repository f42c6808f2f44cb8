import { Text } from 'react-native';

import { showBarePage } from './showBarePage';

showBarePage(() => <Text>Empty</Text>);
