import { FormPage, PlaceAddress, PlaceMedia, PlaceName, PlacePoint } from '@/Components/PlaceForm';
import { RecordPlace } from '@/Components/RecordPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { DetailInformation } from './components/DetailInformation';
import { ModalSuccess } from './components/ModalSuccess';
import { Note } from './components/Note';
import { TypeOfLocation } from './components/TypeOfLocation';
import { useCreateLocationLogic } from './CreateLocation.logic';
import { readAddress } from './form';

/** Proposes a place that the app does not know yet, or changes to one's own. */
export const CreateLocation = withMemo((props: Props) => {
  const { isUpdate } = props;
  const { form, load, isHeld, success, renderLeaveQuestion, handlers } = useCreateLocationLogic(props);
  return (
    <>
      <FormPage
        title={t(isUpdate ? 'edit.location.title' : 'create.location.title')}
        isReady={form.isChanged}
        form={form}
        onSubmit={() => void handlers.ON_SUBMIT()}
        placeholder={!isHeld && <RecordPlace load={load} />}
      >
        <PlaceName form={form} step={1} />
        <TypeOfLocation form={form} step={2} isUpdate={isUpdate} />
        <PlacePoint form={form} step={3} locationType={form.values.locationType} readAddress={readAddress} />
        <PlaceAddress form={form} step={4} hintText={t('create.location.edit.address.description')} />
        <PlaceMedia form={form} step={5} isRequired />
        <DetailInformation form={form} step={6} />
        <Note />
      </FormPage>
      {renderLeaveQuestion()}
      {success.isNeeded && (
        <ModalSuccess
          isVisible={success.isVisible}
          isUpdate={isUpdate}
          onCloseModal={handlers.ON_CLOSE_MODAL_SUCCESS}
          onReviewLocation={handlers.ON_REVIEW_LOCATION}
        />
      )}
    </>
  );
});
