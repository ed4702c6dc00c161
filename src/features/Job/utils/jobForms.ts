interface NamedForm {
	name?: string | null;
}

export const sortJobForms = <Form extends NamedForm>(forms: readonly Form[]): Form[] =>
	[...forms].sort((a, b) => (a.name ?? "").localeCompare(b.name ?? ""));

/** A stored job's forms are saved where they are chosen; those of a new job go back to its form. */
export const getJobFormSelectNavigationParams = <Params extends { jobId?: string }, Form>(
	params: Params,
	selectedJobForms: readonly Form[],
) => (params.jobId ? { jobId: params.jobId } : { ...params, selectedJobForms });
