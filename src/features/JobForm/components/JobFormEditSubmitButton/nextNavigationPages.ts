/** Where saving a form leads. */
export const NextNavigationPages = {
	VisitPage: "Visit",
	/** Stays on the form, and shows the document. */
	VisitFormEditPage: "VisitFormEdit",
	SubmissionPreviewPage: "Preview",
} as const;
export type NextNavigationPage = (typeof NextNavigationPages)[keyof typeof NextNavigationPages];
