import type { ComponentType } from "react";
import { Industry } from "@/graphql/enums";
import { IndustryCategory } from "../../utils/industries";
import { IndustryGroup } from "./IndustryGroup";
import { IndustryOption } from "./IndustryOption";
import { IndustrySelection, type IndustrySelectionProps } from "./IndustrySelection";
import { CleaningIcon, GreenIndustryIcon, HiTechIcon, MoreIcon, TradeIcon } from "./icons";

interface IndustryGroupContent {
	heading: string;
	Icon: ComponentType;
	industries: Industry[];
}

const industryGroups: IndustryGroupContent[] = [
	{
		heading: IndustryCategory.CLEANING,
		Icon: CleaningIcon,
		industries: [
			Industry.BIN_CLEANING,
			Industry.COMMERCIAL_CLEANING,
			Industry.PRESSURE_WASHING_SERVICE,
			Industry.RESIDENTIAL_CLEANING,
			Industry.WINDOW_WASHING,
		],
	},
	{
		heading: IndustryCategory.GREEN_INDUSTRY,
		Icon: GreenIndustryIcon,
		industries: [
			Industry.ARBORIST_TREE_CARE,
			Industry.LANDSCAPING_CONTRACTOR,
			Industry.LAWN_CARE_LAWN_MAINTENANCE,
		],
	},
	{
		heading: IndustryCategory.HI_TECH,
		Icon: HiTechIcon,
		industries: [Industry.COMPUTERS_IT, Industry.HOME_THEATER, Industry.SECURITY_AND_ALARM],
	},
	{
		heading: IndustryCategory.TRADE,
		Icon: TradeIcon,
		industries: [
			Industry.CONSTRUCTION_CONTRACTING,
			Industry.ELECTRICAL_CONTRACTOR,
			Industry.HVAC,
			Industry.LOCKSMITH,
			Industry.MECHANICAL_SERVICE,
			Industry.PLUMBING,
		],
	},
	{
		heading: IndustryCategory.MORE,
		Icon: MoreIcon,
		industries: [
			Industry.APPLIANCE_REPAIR,
			Industry.FLOORING_SERVICE,
			Industry.HANDYMAN,
			Industry.JUNK_REMOVAL,
			Industry.PAINTING,
			Industry.PEST_CONTROL,
			Industry.POOL_AND_SPA_SERVICE,
			Industry.RENOVATIONS,
			Industry.ROOFING_SERVICE,
			Industry.SNOW_REMOVAL,
			Industry.OTHER,
		],
	},
];

/** The sheet in which owners select what their business does. */
export const IndustryList = (props: Omit<IndustrySelectionProps, "onClose">) => (
	<IndustrySelection {...props}>
		{industryGroups.map(({ heading, Icon, industries }) => (
			<IndustryGroup key={heading} heading={heading} icon={<Icon />}>
				{industries.map((industry) => (
					<IndustryOption key={industry} industry={industry} />
				))}
			</IndustryGroup>
		))}
	</IndustrySelection>
);
