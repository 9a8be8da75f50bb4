import { FormPage, PlaceAddress, PlaceMedia, PlaceName, PlacePoint } from '@/Components/PlaceForm';
import { LOCATION_TYPE } from '@/Config/places';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { useCreatePersonalLocationLogic } from './CreatePersonalLocation.logic';
import { readAddress } from './form';

/** Makes a place that only its owner sees, or changes one. */
export const CreatePersonalLocation = withMemo((props: Props) => {
  const { form, isUpdate, renderLeaveQuestion, ON_SUBMIT } = useCreatePersonalLocationLogic(props);
  return (
    <>
      <FormPage
        title={t(isUpdate ? 'edit.personal.location.title' : 'create.personal.location.title')}
        isReady={form.isChanged}
        form={form}
        onSubmit={() => void ON_SUBMIT()}
      >
        <PlaceName form={form} step={1} />
        <PlacePoint
          form={form}
          step={2}
          locationType={LOCATION_TYPE.PERSONAL_LOCATION}
          readAddress={readAddress}
        />
        <PlaceAddress form={form} step={3} />
        <PlaceMedia form={form} step={4} />
      </FormPage>
      {renderLeaveQuestion()}
    </>
  );
});
