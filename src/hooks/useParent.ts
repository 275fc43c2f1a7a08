/*
 * Reads the parent from the store; null or undefined becomes `NO_PARENT`.
 */
import { useAppSelector } from '../store/hooks';
import { NO_PARENT } from './placeholders';

export const useParent = () => useAppSelector((state) => state.auth.parent) ?? NO_PARENT;
