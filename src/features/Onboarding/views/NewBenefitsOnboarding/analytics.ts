/**
 * The source shared by the five slides, followed by the interaction that tells each slide's view
 * apart.
 */
export const ROUND3_SOURCE = "AdHoc Onboarding Round 3";
export const CORE_VALUES_INTERACTION = "Seen Core Value";
export const QUOTING_INTERACTION = "Seen Quoting";
export const AUTO_COMMS_INTERACTION = "Seen Automated Comms";
export const JOB_DETAILS_INTERACTION = "Seen Job Details";
export const NOTIFICATIONS_INTERACTION = "Seen Notifications";
