/** How the service's cards and buttons call what they are about. Their other fields are texts, limits and quantities. */
export const cardIds = /(^id|^executePoint|Id|Ids|No|Nos)$/;
