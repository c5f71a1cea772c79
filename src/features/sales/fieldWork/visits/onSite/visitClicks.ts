import { salesClickIds } from '#/telemetry/sales/salesClickIds';

export const clicks = salesClickIds.ViewVisitHome;

/** Reported on their own: nobody may add common fields to them. */
export const rangeClicks = { refresh: '1760.0', correct: '1761.0', cancel: '1762.0' };

/** By the words of the reason. */
export const reasonClicks: Record<string, number | undefined> = {
  协助解决问题: clicks.assistSolving,
  日常拜访: clicks.dailyVisit,
  信息收集: clicks.infoCollect,
  逼单: clicks.forcingSheet,
  解决客诉: clicks.solveComplaint,
};
