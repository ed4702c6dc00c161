const card = "features.Job.components.JobDetailsCard";
const overview = "features.Job.views.JobView.components.JobOverview";

export default {
	[`${card}.JobTitle`]: "Título del trabajo",
	[`${card}.jobNumber`]: "Número de trabajo",
	[`${card}.instructions`]: "Instrucciones",
	[`${card}.reviewTitle`]: "Pedir una reseña",
	[`${card}.yes`]: "Sí",
	[`${card}.no`]: "No",
	[`${card}.nextReview`]: "Disponible a partir del {nextReviewDate}",
	[`${overview}.overviewHeading`]: "Resumen",
};
