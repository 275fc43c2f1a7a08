export { CircularProgressBar } from './CircularProgressBar';
export { DateTimeInput } from './DateTimeInput';
export { HorizontalProgressBar } from './HorizontalProgressBar';
export { IconButton } from './IconButton';
export { Loader } from './Loader';
export { MarkupText } from './MarkupText';
export { Tooltip } from './tooltip/Tooltip';
