/*
 * Offers schools under a text field and fetches the details of the one that is picked. Typing
 * passes the text to the parent and, after a short pause, starts a search whose results become
 * rows. Picking a row writes its description into the field and then asks for the details. Search
 * and details have an abort controller each, so a late answer can't replace a newer one.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENTS, trackEvent } from '../../../analytics';
import { TextInput } from '../../../components/inputs/text-input/TextInput';
import { Pressable } from '../../../components/Pressable';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { GoogleLocationAPI_ID } from '../../../constants/config';
import { useTheme } from '../../../theme/useTheme';
import { findSchools, getSchool, type SchoolPlaceInfo, type Suggestion } from '../places';

type Props = {
  schoolName: string;
  setSchool: (name: string) => void;
  onSchoolSuggestionClick: (school: SchoolPlaceInfo | null) => void;
};

/**
 * In milliseconds. Four letters typed 50 ms apart lead to one search, 100 ms after the last.
 */
const PAUSE = 100;

/** Suggests schools while their name is written. Without the place service it is a plain field. */
export function GooglePlacesSuggestions({ schoolName, setSchool, onSchoolSuggestionClick }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Kept apart from `schoolName`, so that a name that was filled in or picked starts no search;
  // only typing does.
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<Suggestion[]>([]);
  // Belongs to the details of the school picked last.
  const asked = useRef<AbortController>(null);
  const length = { school_name: schoolName, numberOfCharactersTyped: schoolName.length };

  const fail = () => trackEvent(EVENTS.GOOGLE_GEOSUGGEST_FAILURE, { ...length, onFail: true });
  // An effect event reads the name as it is now, without making the effect below run again when
  // that name changes.
  const tellFailure = useEffectEvent(fail);
  const tellNothingFound = useEffectEvent(() =>
    trackEvent(EVENTS.GOOGLE_GEOSUGGEST_NOTFOUND, { ...length, onNotFound: true }),
  );
  useEffect(() => {
    if (typed.length < 2 || !GoogleLocationAPI_ID) return;
    const search = new AbortController();
    const { signal } = search;
    const timer = setTimeout(() => {
      findSchools(typed, signal).then(
        (schools) => {
          // The answer may already be in when the search is aborted, so the signal is checked here
          // as well.
          if (signal.aborted) return;
          setFound(schools);
          if (schools.length === 0) tellNothingFound();
        },
        () => {
          // Aborting rejects the request too, and that is no failure to report.
          if (!signal.aborted) tellFailure();
        },
      );
    }, PAUSE);
    // Runs before the next text's search and when the field goes away: a search still waiting is
    // never sent, one under way is aborted.
    return () => {
      clearTimeout(timer);
      search.abort();
    };
  }, [typed]);

  const write = (text: string) => {
    trackEvent(EVENTS.GOOGLE_GEOSUGGEST_NOTFOUND, { school_name: text, numberOfCharactersTyped: text.length });
    setSchool(text);
    setTyped(text);
    // With two or more letters the old rows stay until the new ones come. Below that no search
    // would replace them, so they are cleared here.
    if (text.length < 2) setFound([]);
  };

  const pick = async (suggestion: Suggestion) => {
    // Emptying `typed` also lets the effect clean up, so a search still under way can't bring the
    // rows back.
    setTyped('');
    setFound([]);
    // A suggestion may come with an empty description; then the typed name stays.
    if (suggestion.description) setSchool(suggestion.description);
    // What is known of the school picked before is not true of this one.
    onSchoolSuggestionClick(null);
    asked.current?.abort();
    asked.current = new AbortController();
    const { signal } = asked.current;
    try {
      const school = await getSchool(suggestion, signal);
      if (signal.aborted) return;
      onSchoolSuggestionClick(school);
      trackEvent(EVENTS.GEOSUGGEST_SUGGESTION_SELECTED, { isSelected: true, school_data: school });
    } catch {
      // The picked name stays in the field, and the details stay `null`.
      if (!signal.aborted) fail();
    }
  };

  return (
    <View>
      <TextInput
        aria-label="School"
        placeholder="School - E.g - Elms, Adel, Leeds"
        placeholderTextColor={CLRS.BLACK_75}
        value={schoolName}
        onChangeText={write}
        autoCorrect={false}
      />
      {found.map((suggestion, index) => (
        <Pressable
          key={suggestion.place_id}
          label="School suggestion"
          onPress={() => pick(suggestion)}
          style={[
            styles.row,
            { paddingVertical: 0.75 * GUTTER, borderColor: CLRS.GREY_2 },
            index === 0 && styles.first,
          ]}
        >
          <Text renderAs="body2">{suggestion.description}</Text>
        </Pressable>
      ))}
      <Separator heightX={0.25} />
      <Text renderAs="body3" color="RED">
        Please enter exact school name so that we can understand their curriculum
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { borderTopWidth: 1 }, first: { borderTopWidth: 0 } });
