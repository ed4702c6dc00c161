import { gql } from "@apollo/client";
import { EXPERIMENTS, FLAGS } from "./names";
import type { FlagsAndExperimentsDocument } from "./query.generated";

export const FLAG_FRAGMENT = gql`
	fragment FlagParts on Flag {
		name
		status
	}
`;

export const EXPERIMENT_FRAGMENT = gql`
	fragment ExperimentParts on Experiment {
		name
		variation
	}
`;

export const FLAG_EXPERIMENT_QUERY: FlagsAndExperimentsDocument = gql`
	query FlagsAndExperiments($flagNames: [String!]!, $experimentNames: [String!]!) {
		flags(flagNames: $flagNames) {
			nodes {
				...FlagParts
			}
		}
		experiments(experimentNames: $experimentNames) {
			nodes {
				...ExperimentParts
			}
		}
	}
	${FLAG_FRAGMENT}
	${EXPERIMENT_FRAGMENT}
`;

export const flagVariables = {
	flagNames: Object.values(FLAGS),
	experimentNames: Object.values(EXPERIMENTS),
};
