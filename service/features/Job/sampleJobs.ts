import type { SampleLineItem } from "../LineItem/sampleCatalogue";

/** Users by their login. */
type Crew = string[];
const blueCrew: Crew = ["dana", "lucia"];
const greenCrew: Crew = ["ben"];

export interface SampleJob {
	client: string;
	title: string;
	items: SampleLineItem[];
	crew?: Crew;
	/** The days of its visits, counted from today; none for a job without a date. */
	days?: number[];
	/** The visits' start and end, in hours of the business's time zone. */
	startHour?: number;
	endHour?: number;
	/** How often a repeating job has visits, in words. */
	recurrence?: string;
	instructions?: string;
	isArchived?: boolean;
	/** Without even an unscheduled visit. */
	hasNoVisits?: boolean;
	/** Its past visits were never completed. */
	hasForgottenVisits?: boolean;
	forms?: string[];
	/** The quote that it was made from, and the request before that. */
	quoteNumber?: number;
	requestTitle?: string;
	/** Billed in parts: the deposit's share of the total, from 0 to 1. */
	deposit?: number;
	/** Billed in parts of these amounts. */
	instalments?: [description: string, amount: number][];
	arrivalWindowMinutes?: number;
}

/** The same weekday in four weeks, counted from today. */
const weeklyDays = (day: number) => [day - 14, day - 7, day, day + 7];

/** The route of two crews, the same every week, so that each day around today has its visits. */
const route: [client: string, crew: Crew, day: number, startHour: number][] = [
	["Harriet Bloom", blueCrew, 0, 8],
	["Desmond Achebe", blueCrew, 0, 9.5],
	["Priya Raghunathan", blueCrew, 0, 13],
	["Walter Kowalchuk", greenCrew, 0, 8.5],
	["María José Hernández de la Cruz", greenCrew, 0, 11],
	["Colin Fairweather", blueCrew, 1, 8],
	["Aisha Rahman", greenCrew, 1, 9],
	["Ingrid Sørensen", blueCrew, 2, 8],
	["Bartholomew Featherstonehaugh-Wigglesworth", blueCrew, 2, 10],
	["June Park", greenCrew, 2, 8.5],
	["Oliver Tremblay", blueCrew, 3, 8],
	["Gwen Littlechild", greenCrew, 3, 9],
	["Samir Haddad", blueCrew, 4, 7.5],
	["Ruth Van der Merwe", greenCrew, 4, 9],
	["Teodoro Santos", blueCrew, 5, 9],
	["Nadia Petrenko", greenCrew, 6, 9],
];

export const jobs: SampleJob[] = [
	...route.map(([client, crew, day, startHour]): SampleJob => {
		const isFirstOfDay = startHour === 8;
		return {
			client,
			title: "Weekly lawn care",
			items: [["Lawn mowing"]],
			crew,
			days: weeklyDays(day),
			startHour,
			endHour: startHour + 1,
			recurrence: "Weekly",
			forms: isFirstOfDay ? ["Site safety checklist"] : [],
			arrivalWindowMinutes: isFirstOfDay ? 60 : undefined,
			instructions: isFirstOfDay
				? "Side gate sticks: lift and push. The dog is friendly."
				: undefined,
		};
	}),
	{
		client: "Northgate Property Management",
		title: "Spring clean-up, buildings 1 to 12",
		items: [
			["Spring clean-up", 12],
			["Black mulch", 18],
		],
		crew: [...blueCrew, ...greenCrew],
		days: [-2, -1, 0, 1, 2],
		startHour: 14.5,
		endHour: 17,
		forms: ["Site safety checklist", "Lawn health report"],
		instructions: "Check in with the site manager before starting each building.",
	},
	{
		client: "Frank Delorme",
		title: "Irrigation start-up",
		items: [["Irrigation start-up"], ["Pop-up sprinkler head", 3]],
		crew: greenCrew,
		days: [-3],
		startHour: 13,
		endHour: 15,
		hasForgottenVisits: true,
	},
	{
		client: "Yuki Tanabe",
		title: "Hedge trimming",
		items: [["Hedge trimming", 3]],
		crew: blueCrew,
		days: [-4],
		startHour: 13,
		endHour: 16,
	},
	{
		client: "Grace Oyelaran",
		title: "Playground sod",
		items: [["Sod installation", 1800]],
		quoteNumber: 44,
		deposit: 0.25,
		crew: [...blueCrew, ...greenCrew],
		days: [5],
		startHour: 10.5,
		endHour: 16,
	},
	{ client: "Miles Abernathy", title: "Core aeration", items: [["Core aeration"]], crew: blueCrew },
	{
		client: "Sofia Lindgren",
		title: "Front bed redesign",
		items: [["Landscape design consultation"], ["Perennial, 1 gallon", 22]],
		quoteNumber: 45,
		requestTitle: "Front bed redesign",
		hasNoVisits: true,
	},
	{
		client: "Hassan Yusuf",
		title: "Fall leaf removal",
		items: [["Fall leaf removal"]],
		crew: greenCrew,
		days: [-40],
		startHour: 9,
		endHour: 12,
		isArchived: true,
	},
	{
		client: "Caroline Mackie",
		title: "Patio and steps",
		items: [["Landscape design consultation", 1, { unitPrice: 2999.97, taxable: false }]],
		instalments: [
			["Before we start", 999.99],
			["When the patio is laid", 999.99],
			["When the steps are done", 999.99],
		],
		crew: greenCrew,
		days: [-41],
		startHour: 9,
		endHour: 15,
	},
];

/** A job with a visit every day for years, as only the largest businesses have. */
export const endlessJob: SampleJob = {
	client: "Northgate Property Management",
	title: "Grounds of the whole estate",
	items: [["Garden bed maintenance", 2]],
	crew: blueCrew,
	days: Array.from({ length: 1000 }, (_, index) => index - 700),
	startHour: 7,
	endHour: 8,
	recurrence: "Daily",
};
