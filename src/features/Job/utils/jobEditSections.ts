/** The sections of a job that are edited separately. The values are used in the screen's title. */
export const JobEditSectionEnum = {
	Details: "job details",
	Instructions: "Instructions",
} as const;
export type JobEditSectionEnum = (typeof JobEditSectionEnum)[keyof typeof JobEditSectionEnum];
