export { CreateStudentScreen } from './CreateStudentScreen';
