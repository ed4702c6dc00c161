interface NamedForm {
	name?: string | null;
}

export const sortJobForms = <Form extends NamedForm>(forms: readonly Form[]): Form[] =>
	[...forms].sort((a, b) => (a.name ?? "").localeCompare(b.name ?? ""));

/** The form selection saves the forms of a saved job itself. It returns those of a new job to its form. */
export const getJobFormSelectNavigationParams = <Params extends { jobId?: string }, Form>(
	params: Params,
	selectedJobForms: readonly Form[],
) => (params.jobId ? { jobId: params.jobId } : { ...params, selectedJobForms });
