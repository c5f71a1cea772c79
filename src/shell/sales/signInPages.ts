/** What somebody passes until he works in a position. These pages belong to no user. */
export const signInPages = ['ViewLogin', 'ViewPromise', 'ChooseOrg'];
