import { Industry } from "@/graphql/enums";

export const IndustryCategory = {
	CLEANING: "Cleaning",
	GREEN_INDUSTRY: "Green industry",
	HI_TECH: "Hi-tech",
	TRADE: "Trade",
	MORE: "More",
} as const;

export interface IndustryChoice {
	/** Not translated. */
	label: string;
	value: Industry;
}

export const COMPANY_INDUSTRY_OPTIONS: IndustryChoice[] = [
	{ label: "Appliance Repair", value: Industry.APPLIANCE_REPAIR },
	{ label: "Arborist / Tree Care", value: Industry.ARBORIST_TREE_CARE },
	{ label: "Bin Cleaning", value: Industry.BIN_CLEANING },
	{ label: "Carpet Cleaning", value: Industry.CARPET_CLEANING },
	{ label: "Commercial Cleaning", value: Industry.COMMERCIAL_CLEANING },
	{ label: "Computers & IT", value: Industry.COMPUTERS_IT },
	{ label: "Construction & Contracting", value: Industry.CONSTRUCTION_CONTRACTING },
	{ label: "Electrical Contractor", value: Industry.ELECTRICAL_CONTRACTOR },
	{ label: "Flooring Service", value: Industry.FLOORING_SERVICE },
	{ label: "Handyman", value: Industry.HANDYMAN },
	{ label: "Home Theater", value: Industry.HOME_THEATER },
	{ label: "HVAC", value: Industry.HVAC },
	{ label: "Junk Removal", value: Industry.JUNK_REMOVAL },
	{ label: "Landscaping Contractor", value: Industry.LANDSCAPING_CONTRACTOR },
	{ label: "Lawn Care & Lawn Maintenance", value: Industry.LAWN_CARE_LAWN_MAINTENANCE },
	{ label: "Locksmith", value: Industry.LOCKSMITH },
	{ label: "Mechanical Service", value: Industry.MECHANICAL_SERVICE },
	{ label: "Painting", value: Industry.PAINTING },
	{ label: "Pest Control", value: Industry.PEST_CONTROL },
	{ label: "Plumbing", value: Industry.PLUMBING },
	{ label: "Pool and Spa Service", value: Industry.POOL_AND_SPA_SERVICE },
	{ label: "Pressure Washing Service", value: Industry.PRESSURE_WASHING_SERVICE },
	{ label: "Renovations", value: Industry.RENOVATIONS },
	{ label: "Residential Cleaning", value: Industry.RESIDENTIAL_CLEANING },
	{ label: "Roofing Service", value: Industry.ROOFING_SERVICE },
	{ label: "Security and Alarm", value: Industry.SECURITY_AND_ALARM },
	{ label: "Snow Removal", value: Industry.SNOW_REMOVAL },
	{ label: "Window Washing", value: Industry.WINDOW_WASHING },
	{ label: "Other", value: Industry.OTHER },
];

export const getIndustryByValue = (value?: string | null): IndustryChoice =>
	COMPANY_INDUSTRY_OPTIONS.find((option) => option.value === value) ?? {
		label: "Other",
		value: Industry.OTHER,
	};
