interface NamedForm {
	name?: string | null;
}

export const sortJobForms = <Form extends NamedForm>(forms: readonly Form[]): Form[] =>
	[...forms].sort((a, b) => (a.name ?? "").localeCompare(b.name ?? ""));

/**
 * The selected forms of a saved job are saved on the selection's own screen. Those of a new job are returned to its
 * form.
 */
export const getJobFormSelectNavigationParams = <Params extends { jobId?: string }, Form>(
	params: Params,
	selectedJobForms: readonly Form[],
) => (params.jobId ? { jobId: params.jobId } : { ...params, selectedJobForms });
