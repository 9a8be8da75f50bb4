/** The names of the files that hold the bodies of uploads begin so. */
export const UPLOAD_BODY = 'upload-';
