import type { MessageDescriptor } from "react-intl";
import { messages as business } from "../views/Business/messages";
import { messages as revenue } from "../views/Revenue/messages";
import { messages as goals } from "../views/TopPriority/messages";
import { GETTING_PAID } from "./questions";

export interface Option {
	/** The value that the service stores. */
	value: string;
	label: MessageDescriptor;
}
export interface Goal extends Option {
	assistiveText: MessageDescriptor;
}

/** Including the owner. */
export const companySizeArray: Option[] = [
	{ value: "Just me", label: business.companySizeJustMe },
	{ value: "2-3 people", label: business.companySize2To3People },
	{ value: "4-10 people", label: business.companySize4To10People },
	{ value: "11-19 people", label: business.companySize11To19People },
	{ value: "20+ people", label: business.companySize20PlusPeople },
];

export const companyAgeArray: Option[] = [
	{ value: "<1 year", label: business.companyAgeLessThan1Year },
	{ value: "1-2 years", label: business.companyAge1To2Years },
	{ value: "3-5 years", label: business.companyAge3To5Years },
	{ value: "6-10 years", label: business.companyAge6To10Years },
	{ value: "10+ years", label: business.companyAge10PlusYears },
];

export const companyRevenueArray: Option[] = [
	{ value: "$0 - $50,000", label: revenue.companyRevenue0To50K },
	{ value: "$50,000 - $150,000", label: revenue.companyRevenue50To150K },
	{ value: "$150,000 - $500,000", label: revenue.companyRevenue150To500K },
	{ value: "$500,000 - $2,000,000", label: revenue.companyRevenue500KTo2M },
	{ value: "$2,000,000+", label: revenue.companyRevenue2MPlus },
	{ value: "I'd prefer not to say", label: revenue.companyRevenuePreferNotToSay },
];

export const topPriorityArray: Goal[] = [
	{
		value: "Win more work",
		label: goals.goalGetMoreCustomers,
		assistiveText: goals.goalGetMoreCustomersInfo,
	},
	{
		value: "Increase efficiency",
		label: goals.goalRunEfficiently,
		assistiveText: goals.goalRunEfficientlyInfo,
	},
];

export const experimentalGetPaidOption: Goal = {
	value: GETTING_PAID,
	label: goals.goalGetPaidEffortlessly,
	assistiveText: goals.goalGetPaidEffortlesslyInfo,
};

/** The values decide which form opens afterwards; only the labels are shown. */
export const experimentalMobileSignupGoalsTopPriorityArray: Goal[] = [
	{
		value: "Win more work",
		label: goals.goalQuoteFasterWinMore,
		assistiveText: goals.goalQuoteFasterWinMoreInfo,
	},
	{
		value: "Get paid faster",
		label: goals.goalInvoiceFasterGetPaid,
		assistiveText: goals.goalInvoiceFasterGetPaidInfo,
	},
	{
		value: "Increase efficiency",
		label: goals.goalCaptureJobsEasily,
		assistiveText: goals.goalCaptureJobsEasilyInfo,
	},
	{
		value: "Other",
		label: goals.goalAddClientsQuickly,
		assistiveText: goals.goalAddClientsQuicklyInfo,
	},
];

export const experimentalMobileIntentTopPriorityArray: Goal[] = [
	{
		value: "Quoting and invoicing",
		label: goals.goalQuotingAndInvoicing,
		assistiveText: goals.goalQuotingAndInvoicingInfo,
	},
	{
		value: "Job and team management",
		label: goals.goalJobAndTeamManagement,
		assistiveText: goals.goalJobAndTeamManagementInfo,
	},
	{
		value: "Connecting office and field",
		label: goals.goalConnectingOfficeAndField,
		assistiveText: goals.goalConnectingOfficeAndFieldInfo,
	},
	{
		value: "Start a new business",
		label: goals.goalStartNewBusiness,
		assistiveText: goals.goalStartNewBusinessInfo,
	},
];
