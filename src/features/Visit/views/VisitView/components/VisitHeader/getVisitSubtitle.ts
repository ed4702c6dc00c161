interface TitledVisit {
	title: string | null;
	visitClient: { name: string };
	job?: { title: string | null };
}

/** The visit's own title, or the job's if the visit's only repeats the heading above. */
export function getVisitSubtitle({ title, visitClient, job }: TitledVisit): string | undefined {
	const clientName = visitClient.name;
	const jobTitle = job?.title || undefined;
	const defaultTitle = jobTitle && `${clientName} - ${jobTitle}`;
	const repeatsHeading =
		title === clientName || Boolean(defaultTitle && title?.startsWith(defaultTitle));
	if (!title || repeatsHeading) return jobTitle;
	return title;
}
