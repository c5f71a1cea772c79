/*
 * Answers the sign-in operations against the sample salespeople. A login needs a captcha key that
 * verifyCode has handed out, then a known person who isn't locked, then the password, which
 * arrives encrypted. Keys and pledges live in the closure, so they last as long as one set of
 * handlers: doLogin opens a pledge, getClauseInfo reports it and doReadClause settles it.
 */
import { signInOperations } from '#/features/sales/start/login/operations';
import { aesDecrypt } from '#/shell/common/salts';
import { loginAnswer, salespeople } from '#dev/samples/salespeople';
import { Refusal, type RequestBody, salesAnswersTo } from '../../sample';

const PASSWORD = '123456';
const CAPTCHA = '8888';

/** The captcha as a picture. Its lines run differently each time. */
function draw(count: number) {
  // The remainder keeps each tilt between -24 and 24 degrees. Count 1 gives -12, 0, 12 and 24.
  const digits = [...CAPTCHA].map(
    (digit, place) =>
      `<text x="${14 + place * 26}" y="29" rotate="${((count + place) % 5) * 12 - 24}">${digit}</text>`,
  );
  // The remainder of 40 keeps both ends inside the picture's height. For count 1 the lines start
  // at 13, 30 and 7.
  const lines = [0, 1, 2].map(
    line => `<path d="M0 ${(count * 13 + line * 17) % 40}L120 ${(line * 19 + 7) % 40}"/>`,
  );
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="40" font-size="26" font-family="sans-serif" fill="#3072f6" stroke="#8fa3b8"><path fill="#eef2f8" stroke="none" d="M0 0h120v40H0z"/>${digits.join('')}${lines.join('')}</svg>`;
  // Encoding is needed because a bare # in the colours would end the data and begin a fragment.
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}

function passwordOf({ password, salt_index }: RequestBody) {
  // A text that can't be decrypted becomes undefined, which differs from the password, so doLogin
  // refuses it like a wrong one.
  try {
    return aesDecrypt(password, salt_index);
  } catch {
    return undefined;
  }
}

const content = [
  '为维护公司与客户的共同利益，本人郑重承诺：',
  '一、<b>如实记录</b>每一次拜访，不虚报位置、照片与订单；',
  '二、不向商户索取或收受任何<b>礼品、现金与宴请</b>；',
  '三、不泄露商户资料、价格与合同内容；',
  '四、发现违规行为，及时向主管或廉洁邮箱反映。',
  '如有违反，本人愿意承担相应责任。',
]
  .map(line => `<p>${line}</p>`)
  .join('');

export default () => {
  const captchas = new Set<unknown>();
  /** Whether the pledge of a position has been accepted; only a login asks for it. */
  const accepted = new Map<unknown, boolean>();

  return salesAnswersTo(signInOperations, {
    verifyCode: () => {
      // Taken before the key is added, so the first is captcha-0. Keys aren't removed, which keeps
      // the size growing and the keys distinct.
      const verify_code_key = `captcha-${captchas.size}`;
      captchas.add(verify_code_key);
      return { verify_img: draw(captchas.size), verify_code_key };
    },
    doLogin: body => {
      const { name, verify_code_key, verify_code_value } = body;
      if (!captchas.has(verify_code_key) || verify_code_value !== CAPTCHA) {
        throw new Refusal('验证码错误，请重新输入', { errorCode: 2003 });
      }
      const person = salespeople.find(known => known.name === name || known.phone === name);
      if (person?.locked) throw new Refusal('账号已锁定，请联系管理员', { errorCode: 2001 });
      if (!person || passwordOf(body) !== PASSWORD) {
        throw new Refusal('用户名或密码错误（示例用户zhaomin的密码是123456）', { errorCode: 2005 });
      }
      const positionId = person.positions[0].position_id;
      // Set at the first login of a position; a later login must not undo an accepted pledge.
      if (!accepted.has(positionId)) accepted.set(positionId, false);
      return loginAnswer(person);
    },
    getClauseInfo: ({ positionId }, person) => ({
      id: 31,
      is_read: accepted.get(positionId) === false ? 0 : 1,
      clause_title: '销售人员诚信承诺书',
      content,
      name: person.sales_name,
      email: `${person.name}@example.com`,
      promise_time: '2026-01-05',
      count_down: 3,
    }),
    doReadClause: ({ positionId }) => {
      accepted.set(positionId, true);
    },
    entryFace: () => ({}),
    verifyFace: () => ({}),
  });
};
