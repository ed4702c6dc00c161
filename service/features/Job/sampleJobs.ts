import type { SampleLineItem } from "../LineItem/sampleCatalogue";

/** Users by their login. */
type Crew = string[];
const blue: Crew = ["dana", "lucia"];
const green: Crew = ["ben"];

export interface SampleJob {
	client: string;
	title: string;
	items: SampleLineItem[];
	crew?: Crew;
	/** The days of its visits, counted from today; none for a job without a date. */
	days?: number[];
	/** The visits' start and end, in hours of the business's time zone. */
	from?: number;
	to?: number;
	weekly?: string;
	instructions?: string;
	isArchived?: boolean;
	/** Without even an unscheduled visit. */
	noVisits?: boolean;
	/** Its past visits were never completed. */
	forgotten?: boolean;
	forms?: string[];
	/** The number of the quote that it was made from, and the title of the request before that. */
	quote?: number;
	request?: string;
	/** Billed in parts: the deposit's share of the total, from 0 to 1. */
	deposit?: number;
	/** Billed in parts of these amounts. */
	instalments?: [description: string, amount: number][];
	/** Minutes. */
	arrivalWindow?: number;
}

const weekly = (first: number) => [first - 14, first - 7, first, first + 7];
const mowing: SampleLineItem[] = [["Lawn mowing"]];

/** The route of two crews, the same every week, so that each day around today has its visits. */
const route: [client: string, crew: Crew, day: number, from: number][] = [
	["Harriet Bloom", blue, 0, 8],
	["Desmond Achebe", blue, 0, 9.5],
	["Priya Raghunathan", blue, 0, 13],
	["Walter Kowalchuk", green, 0, 8.5],
	["María José Hernández de la Cruz", green, 0, 11],
	["Colin Fairweather", blue, 1, 8],
	["Aisha Rahman", green, 1, 9],
	["Ingrid Sørensen", blue, 2, 8],
	["Bartholomew Featherstonehaugh-Wigglesworth", blue, 2, 10],
	["June Park", green, 2, 8.5],
	["Oliver Tremblay", blue, 3, 8],
	["Gwen Littlechild", green, 3, 9],
	["Samir Haddad", blue, 4, 7.5],
	["Ruth Van der Merwe", green, 4, 9],
	["Teodoro Santos", blue, 5, 9],
	["Nadia Petrenko", green, 6, 9],
];

export const jobs: SampleJob[] = [
	...route.map(([client, crew, day, from]) => ({
		client,
		title: "Weekly lawn care",
		items: mowing,
		crew,
		days: weekly(day),
		from,
		to: from + 1,
		weekly: "Weekly",
		forms: from === 8 ? ["Site safety checklist"] : [],
		arrivalWindow: from === 8 ? 60 : undefined,
		instructions: from === 8 ? "Side gate sticks: lift and push. The dog is friendly." : undefined,
	})),
	{
		client: "Northgate Property Management",
		title: "Spring clean-up, buildings 1 to 12",
		items: [
			["Spring clean-up", 12],
			["Black mulch", 18],
		],
		crew: [...blue, ...green],
		days: [-2, -1, 0, 1, 2],
		from: 14.5,
		to: 17,
		forms: ["Site safety checklist", "Lawn health report"],
		instructions: "Check in with the site manager before starting each building.",
	},
	{
		client: "Frank Delorme",
		title: "Irrigation start-up",
		items: [["Irrigation start-up"], ["Pop-up sprinkler head", 3]],
		crew: green,
		days: [-3],
		from: 13,
		to: 15,
		forgotten: true,
	},
	{
		client: "Yuki Tanabe",
		title: "Hedge trimming",
		items: [["Hedge trimming", 3]],
		crew: blue,
		days: [-4],
		from: 13,
		to: 16,
	},
	{
		client: "Grace Oyelaran",
		title: "Playground sod",
		items: [["Sod installation", 1800]],
		quote: 44,
		deposit: 0.25,
		crew: [...blue, ...green],
		days: [5],
		from: 10.5,
		to: 16,
	},
	{ client: "Miles Abernathy", title: "Core aeration", items: [["Core aeration"]], crew: blue },
	{
		client: "Sofia Lindgren",
		title: "Front bed redesign",
		items: [["Landscape design consultation"], ["Perennial, 1 gallon", 22]],
		quote: 45,
		request: "Front bed redesign",
		noVisits: true,
	},
	{
		client: "Hassan Yusuf",
		title: "Fall leaf removal",
		items: [["Fall leaf removal"]],
		crew: green,
		days: [-40],
		from: 9,
		to: 12,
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
		crew: green,
		days: [-41],
		from: 9,
		to: 15,
	},
];

/** A job with a visit every day for years, as only the largest businesses have. */
export const endlessJob: SampleJob = {
	client: "Northgate Property Management",
	title: "Grounds of the whole estate",
	items: [["Garden bed maintenance", 2]],
	crew: blue,
	days: Array.from({ length: 1000 }, (_, index) => index - 700),
	from: 7,
	to: 8,
	weekly: "Daily",
};
