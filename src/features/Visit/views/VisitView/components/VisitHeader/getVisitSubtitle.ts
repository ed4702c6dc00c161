interface TitledVisit {
	title: string | null;
	visitClient: { name: string };
	job?: { title: string | null };
}

/** The visit's own title, or the job's where it only repeats what stands above it. */
export function getVisitSubtitle({ title, visitClient, job }: TitledVisit): string | undefined {
	const { name } = visitClient;
	const isRepetition = title === name || Boolean(title?.startsWith(`${name} - ${job?.title}`));
	return (isRepetition ? job?.title : title || job?.title) || undefined;
}
