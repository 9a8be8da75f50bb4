import { CORE_MEDIA_TO_VIEW_FIELDS, CORE_PROFILE_BASE_FIELDS } from './fragments';
import { graphql, type ResultOf } from './graphql';

export const GET_PROFILE_QUERY = graphql(
  `
    query getProfile($id: Float!) {
      getProfile(id: $id) {
        ...CoreProfileBaseFields
        avatar {
          ...CoreMediaToViewFields
        }
        cover {
          ...CoreMediaToViewFields
        }
      }
    }
  `,
  [CORE_PROFILE_BASE_FIELDS, CORE_MEDIA_TO_VIEW_FIELDS],
);

export const UPDATE_PROFILE_MUTATION = graphql(`
  mutation updateProfile($id: Float!, $input: UpdateProfileRequest!) {
    updateProfile(id: $id, input: $input)
  }
`);

export const GET_USER_SETTING_QUERY = graphql(`
  query getUserSettings {
    getUserSettings {
      language
      currencyCode
    }
  }
`);

export const UPDATE_USER_SETTING_MUTATION = graphql(`
  mutation updateUserSettings($input: UserSettingsRequest!) {
    updateUserSettings(input: $input)
  }
`);

export const getTokenFbQuery = {
  query: graphql(`
    query getTokenFb($token: String, $tokenFB: String) {
      viewerAnyAuth(jwt: { apiKey: $token }) {
        getTokenFb(gettokenfbInput: { current_token: $tokenFB }) {
          access_token
        }
      }
    }
  `),
};

export type ServerProfile = ResultOf<typeof GET_PROFILE_QUERY>['getProfile'];
