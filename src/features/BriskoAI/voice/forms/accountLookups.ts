import type { LookupHandler } from "./definition";
import { describeFailedLoading } from "./describeFailedLoading";
import { listForModel } from "./listForModel";
import { ALL_TAX_RATES_QUERY, TEAM_MEMBERS_QUERY } from "./lookupQueries";
import { queryService } from "./queryService";

export const fetchTeamMembersHandler: LookupHandler = {
	async handler({ dependencies: { apiClient } }) {
		const { nodes, totalCount } = (await queryService(apiClient, TEAM_MEMBERS_QUERY)).users;
		if (!totalCount) return "No team members (employees) exist in the system.";
		const { text, listedCount } = listForModel(
			nodes.map(({ id, name }) => ({ employeeId: id, employeeName: name.full })),
		);
		const note =
			listedCount < totalCount ? `\n\nNote: Showing ${listedCount} of ${totalCount}.` : "";
		return `The following team members (employees) exist in the system:\n${text}${note}`;
	},
	onError: () => describeFailedLoading("team members (employees)"),
};

export const fetchTaxRatesHandler: LookupHandler = {
	async handler({ dependencies: { apiClient } }) {
		const rates = (await queryService(apiClient, ALL_TAX_RATES_QUERY)).taxRates.nodes;
		if (!rates.length) return "No tax rates exist in the system.";
		const { text } = listForModel(
			rates.map(({ id, name, tax }) => ({
				taxRateId: id,
				taxRateName: name,
				taxPercentage: `${tax} %`,
			})),
		);
		return `The following tax rates can be applied:\n${text}`;
	},
	onError: () => describeFailedLoading("tax rates"),
};
