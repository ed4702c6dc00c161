import type { ComponentType } from "react";
import { Industry } from "@/graphql/enums";
import { IndustryCategory } from "../../utils/industries";
import { IndustryGroup } from "./IndustryGroup";
import { IndustryOption } from "./IndustryOption";
import { IndustrySelection, type IndustrySelectionProps } from "./IndustrySelection";
import { CleaningIcon, GreenIndustryIcon, HiTechIcon, MoreIcon, TradeIcon } from "./icons";

const groups: [heading: string, Icon: ComponentType, industries: Industry[]][] = [
	[
		IndustryCategory.CLEANING,
		CleaningIcon,
		[
			Industry.BIN_CLEANING,
			Industry.COMMERCIAL_CLEANING,
			Industry.PRESSURE_WASHING_SERVICE,
			Industry.RESIDENTIAL_CLEANING,
			Industry.WINDOW_WASHING,
		],
	],
	[
		IndustryCategory.GREEN_INDUSTRY,
		GreenIndustryIcon,
		[
			Industry.ARBORIST_TREE_CARE,
			Industry.LANDSCAPING_CONTRACTOR,
			Industry.LAWN_CARE_LAWN_MAINTENANCE,
		],
	],
	[
		IndustryCategory.HI_TECH,
		HiTechIcon,
		[Industry.COMPUTERS_IT, Industry.HOME_THEATER, Industry.SECURITY_AND_ALARM],
	],
	[
		IndustryCategory.TRADE,
		TradeIcon,
		[
			Industry.CONSTRUCTION_CONTRACTING,
			Industry.ELECTRICAL_CONTRACTOR,
			Industry.HVAC,
			Industry.LOCKSMITH,
			Industry.MECHANICAL_SERVICE,
			Industry.PLUMBING,
		],
	],
	[
		IndustryCategory.MORE,
		MoreIcon,
		[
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
	],
];

/** The picker of a business's trade. */
export const IndustryList = (props: Omit<IndustrySelectionProps, "onClose">) => (
	<IndustrySelection {...props}>
		{groups.map(([heading, Icon, industries]) => (
			<IndustryGroup key={heading} heading={heading} icon={<Icon />}>
				{industries.map((industry) => (
					<IndustryOption key={industry} industry={industry} />
				))}
			</IndustryGroup>
		))}
	</IndustrySelection>
);
