const cards = "features.Quote.QuoteLayoutSections.components";
const review = `${cards}.Reviews.components.QuoteReview`;

export default {
	[`${cards}.Introduction.IntroductionCard.introductionLabel`]: "Introducción",
	[`${cards}.Introduction.IntroductionCard.previewImage`]: "Ver la imagen completa",
	[`${cards}.Reviews.ReviewsCard.reviewsLabel`]: "Reseñas",
	[`${review}.expandComment`]: "Más",
	[`${review}.collapseComment`]: "Menos",
	[`${review}.rating`]: "{rating} de 5 estrellas",
	[`${cards}.Files.FilesCard.imageLabel`]: "Imágenes",
	[`${cards}.Files.FilesCard.attachmentsLabel`]: "Archivos adjuntos",
};
