/*
 * Answers the shared requests for a masked phone number and for the headers of a picture upload.
 * It keeps no state.
 */
import { shellOperations, uploadOperations } from '#/shell/driver/operations';
import config from '#config';
import { UPLOAD_PATH, uploadHeaders } from '../pictureStore';
import { answersTo, type Handlers, Refusal } from '../sample';

/** The operations that several features use. */
export default (): Handlers => ({
  ...answersTo(shellOperations, {
    getSecretPhone: ({ APhone, BPhone }) => {
      // The driver's own number is checked first, so it is the one complained of when both are
      // bad.
      if (!/^1\d{10}$/.test(APhone)) throw new Refusal('请输入正确的本机号码');
      if (!BPhone) throw new Refusal('该商户没有联系电话');
      return { xPhone: '17000000099' };
    },
  }),

  ...answersTo(uploadOperations, {
    // For codes other than '300' the spread of false adds nothing, and the upload headers stay as
    // they are.
    getOssAuth: ({ code }) => ({
      ...uploadHeaders,
      'Oss-UploadUrl': config.BASE_URL + UPLOAD_PATH,
      // Pictures of merchants have a folder of their own.
      ...(code === '300' && { acl: 'public-read', prefix: 'merchant/' }),
    }),
  }),
});
