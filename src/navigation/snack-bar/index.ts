export { ConnectionStatus } from './ConnectionStatus';
export { SnackBar } from './SnackBar';
