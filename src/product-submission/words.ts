import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-submission', {
  en: {
    linked: 'Product added successfully',
    notLinked: "This barcode couldn't be linked. It may belong to another product.",
    processing: 'Processing product data...',
    typedBarcode: {
      explanation:
        "Your browser can't take the barcode over from this site. Look it up there, and type it here.",
      open: 'Open the site',
      type: 'Not listed? Type the barcode',
      search: 'Search online',
      label: 'Barcode: 8 to 14 digits',
      wrong: 'Please check the digits of this barcode',
    },
  },
  es: {
    linked: 'Producto añadido correctamente',
    notLinked: 'No se ha podido vincular este código. Puede que sea de otro producto.',
    processing: 'Procesando los datos del producto...',
    typedBarcode: {
      explanation:
        'Tu navegador no puede tomar el código de barras de este sitio. Búscalo allí y escríbelo aquí.',
      open: 'Abrir el sitio',
      type: '¿No aparece? Escribe el código',
      search: 'Buscar en internet',
      label: 'Código de barras: de 8 a 14 cifras',
      wrong: 'Revisa las cifras de este código',
    },
  },
});
