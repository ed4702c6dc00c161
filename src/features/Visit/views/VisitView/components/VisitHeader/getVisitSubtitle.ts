interface TitledVisit {
	title: string | null;
	visitClient: { name: string };
	job?: { title: string | null };
}

/** The visit's own title, or the job's if the visit's only repeats the heading above. */
export function getVisitSubtitle({ title, visitClient, job }: TitledVisit): string | undefined {
	const { name } = visitClient;
	const jobTitle = job?.title;
	const isRepetition =
		title === name || Boolean(jobTitle && title?.startsWith(`${name} - ${jobTitle}`));
	return (isRepetition ? jobTitle : title || jobTitle) || undefined;
}
