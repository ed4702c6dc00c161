/** Tells of filled-in forms that couldn't be sent; the forms' own work fills it. */
export const FailedSubmissionsBannerManager = () => null;
