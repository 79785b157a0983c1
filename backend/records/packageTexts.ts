/** What the package itself says, where that is more than a plain list. */
export const packageTexts: Record<string, string> = {
  'Garden Pizza':
    'Crust (Whole Wheat Flour, Water, Olive Oil, Sea Salt), Organic Tomatoes, Mozzarella (Milk, Cheese Cultures), Bell Peppers, Mushrooms.',
  'Crispy Rice Chocolate':
    'Milk Chocolate (Cane Sugar, Cocoa Butter, Milk, Soy Lecithin [Emulsifier]), Crisped Rice (Rice, Barley Malt).',
  'Vanilla Wafers':
    'Enriched Wheat Flour (Wheat Flour, Niacin, Ferrous Sulfate), Cane Sugars, Palm Oil, Eggs, Natural Flavors',
  'Honey Wheat Bread':
    'Enriched Wheat Flour, Water, Honey, Contains 2% or less of: Yeast, Salt, Soybean Oil and/or Canola Oil, DATEM.',
  'Shredded Taco Blend':
    'Cheese (Milk, Salt, Sodium Citrate), Canola Oil, Potato Starch (to Prevent Caking), Natamycin (a Natural Mold Inhibitor)',
  'Smooth Peanut Spread':
    'Roasted Peanuts, Cane Sugar, Hydrogenated Rapeseed Oil, Hydrogenated Vegetable Fats (Cottonseed, Soybean), Salt',
}
