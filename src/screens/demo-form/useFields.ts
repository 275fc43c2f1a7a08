/*
 * Keeps what is entered in the form, in one object that starts from the account. Changes go
 * through `write`, while the country comes back from its sheet through a data pipe and empties the
 * number.
 */
import { useState } from 'react';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { COUNTRY_SELECTOR_BSHEET } from '../../routes';
import { useAppStore } from '../../store/hooks';
import { getCountryIdFromCode } from '../../utils/countries';
import { getHomeCountryId } from '../login/countries';
import type { SchoolPlaceInfo } from './places';

/** What the parent writes and ticks. It begins with what the account knows. */
export function useFields() {
  const { getState } = useAppStore();
  const open = useOpenRoute();
  const country = useDataPipe<string>({ cleanup: true });
  // Read once, on the first render: later changes of the account don't overwrite what was typed.
  const [fields, setFields] = useState(() => {
    const { email = '', phone = '', countryCode, parent } = getState().auth;
    return {
      email,
      schoolName: '',
      school: null as SchoolPlaceInfo | null,
      parentName: parent?.name ?? '',
      /** Whether there is a laptop: "YES" or "NO". */
      laptop: '',
      mobile: phone,
      countryId: getCountryIdFromCode(countryCode) ?? getHomeCountryId(clock.zone()),
    };
  });
  const { countryId } = fields;
  // Merges into the latest state, so two writes in a row both last and untouched fields stay.
  const write = (changed: Partial<typeof fields>) => setFields((held) => ({ ...held, ...changed }));
  // A number belongs to its country.
  if (country.value && country.value !== countryId) write({ countryId: country.value, mobile: '' });
  return { fields, write, chooseCountry: () => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid: country.uuid }) };
}
export type Fields = ReturnType<typeof useFields>['fields'];
