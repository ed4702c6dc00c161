import { JOBS_COUNT_QUERY } from "@/graphql/documents/newWork";
import { useSampleOffer } from "@/hooks/useSampleData";

export const useJobPrefill = (hasSource: boolean) =>
	useSampleOffer(JOBS_COUNT_QUERY, ({ jobs }) => jobs.totalCount, hasSource);
