/** What of a job is edited at a time; the screen's title says it in these words. */
export const JobEditSectionEnum = {
	Details: "job details",
	Instructions: "Instructions",
} as const;
export type JobEditSectionEnum = (typeof JobEditSectionEnum)[keyof typeof JobEditSectionEnum];
