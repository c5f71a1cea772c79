/** Click ids of the sales pages, by the page's route. The analytics service knows them by these numbers. */
export const salesClickIds = {
  AllPage: { screenshot: 100701 },
  Launch: { skip: 100801 },
  RNCameraView: {
    flashMode: 102401,
    takePicture: 102402,
    type: 102403,
    usePicture: 102404,
    takePictureAgain: 102405,
    cancel: 102406,
  },
  ListMode: { tab: 170201 },
  ViewCalendar: { day: 125601, week: 125602, month: 125603, date: 125604, back: 125605, confirm: 125606 },
};
