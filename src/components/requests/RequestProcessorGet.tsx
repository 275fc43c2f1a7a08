import type { Id } from '../../constants/records';
import { useAppDispatch } from '../../store/hooks';
import type { SignedInState } from '../../store/requests/api';
import type { Request } from '../../store/requests/request';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<T, Query> = ReportProps<T> & {
  payload: { action: (id: Id, query: Query) => Request<T, SignedInState>; id: Id; query: Query };
};

/** For what has to be fresh: reports the answer to its own request, never what the store holds from before. */
export function RequestProcessorGet<T, Query>({ payload: { action, id, query }, ...rest }: Props<T, Query>) {
  const dispatch = useAppDispatch();
  return (
    <SentRequest<T>
      {...rest}
      send={async (heard) => {
        const record = await dispatch(action(id, query));
        if (record) heard(record);
      }}
    />
  );
}
