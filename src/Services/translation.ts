import { TRANSLATION_URL } from '@/Config/endpoints';
import { isLanguageWriteFromRight } from '@/Utils/wording';
import { customFetch } from './rest';
import { withQuery } from './rest/http';

type TranslationRequest = { q?: string; source?: string; target: string };
type TranslationAnswer = { data?: { translations?: { translatedText?: string }[] } };

/** The text in the target language; empty when it cannot be translated. */
export const translateText = async (params: TranslationRequest) => {
  const { q = '', source, target } = params;
  if (source && source === target) return q;
  try {
    const response = await customFetch(withQuery(TRANSLATION_URL, { ...params, q }));
    const answer = (await response.json()) as TranslationAnswer;
    const text = answer.data?.translations?.[0]?.translatedText?.replaceAll('&#39;', "'") ?? '';
    return text.trim() && isLanguageWriteFromRight(target) ? ` ${text}` : text;
  } catch {
    return '';
  }
};
