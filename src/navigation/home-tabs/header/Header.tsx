import { Text } from '../../../components/Text';
import type { StudentRecord } from '../../../constants/records';

export function Header({ student }: { student: StudentRecord; routeName: string; theme: 'dark' | 'light' }) {
  return <Text renderAs="h6">{student.name}</Text>;
}
