/*
 * Joins the reducer and the middleware into a new Redux store. An action passes the middleware in
 * the order written, so keepingFamily sees it before outdating and outside do, and its next leads
 * on to them and then the reducer.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import * as analytics from '../analytics';
import { keepingFamily } from './keepingFamily';
import { outdating } from './outdating';
import { outside } from './outside';
import { type Dispatch, requestMiddleware } from './requests/middleware';
import { type RootState, rootReducer } from './rootReducer';

export type AppDispatch = Dispatch<RootState>;
export type AppStore = ReturnType<typeof createStore>;

/** A store that keeps nothing. The app's own is in index.ts. */
export const createStore = () =>
  legacy_createStore(
    rootReducer,
    undefined,
    applyMiddleware<AppDispatch, RootState>(requestMiddleware(), keepingFamily, outdating, outside(analytics)),
  );
