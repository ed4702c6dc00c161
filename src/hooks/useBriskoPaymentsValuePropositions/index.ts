export {
	BriskoPaymentsValuePropositions,
	useBriskoPaymentsValuePropositions,
} from "./useBriskoPaymentsValuePropositions";
