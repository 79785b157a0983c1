/**
 * The products of the catalogue. "=" opens a shelf, "Brand: ingredients" a range of products that all hold these
 * ingredients, and each line below it is a product, with what it holds besides. Active ingredients stand in [ ].
 */
export const productTable = `
= Yogurt
Larkenmoor: Cultured Whole Milk
  Plain Yogurt
  Wild Blueberry Yogurt + Blueberries, Honey
  Vanilla Bean Yogurt + Cane Sugar, Vanilla Extract
  Strawberry Yogurt + Strawberries, Cane Sugar
Wobblejack: Cultured Nonfat Milk, Modified Corn Starch
  Light Peach Yogurt + Peaches, Sucralose, Yellow 5
  Cotton Candy Yogurt + High Fructose Corn Syrup, Artificial Flavor, Red 40
  Key Lime Yogurt + Lime Juice, Aspartame, Blue 1
  Plain Light Yogurt + Potassium Sorbate

= Milk
Larkenmoor: Whole Milk
  Whole Milk
  Chocolate Milk + Cocoa, Cane Sugar
  Cream Top Milk
  Kefir + Live Cultures
Oakenby: Skim Milk
  Skim Milk + Vitamin D3
  Strawberry Milk + High Fructose Corn Syrup, Red 40, Carrageenan
  Protein Milk + Sucralose, Natural Flavors
  Lactose Free Milk + Lactase

= Cheese
Larkenmoor: Pasteurized Milk, Sea Salt, Cheese Cultures, Vegetable Rennet
  Sharp Cheddar
  Farmhouse Gouda
  Mozzarella Ball
  Herbed Jack Cheese + Chives, Parsley
Ladlecote: Milk, Salt, Canola Oil, Sodium Citrate
  Sandwich Slices + Annatto, Sorbic Acid
  Squeezy Cheese + Modified Corn Starch, Yellow 5
  Shredded Taco Blend + Potato Starch, Natamycin
  Cheese Sticks + Citric Acid

= Butter & Spreads
Larkenmoor: Cream
  Sweet Cream Butter
  Sea Salt Butter + Sea Salt
  Ghee
  Garlic Herb Butter + Garlic, Parsley, Sea Salt
Oakenby: Soybean Oil, Palm Oil, Water, Salt
  Buttery Spread + Soy Lecithin, Natural Flavors
  Light Spread + Maltodextrin, Potassium Sorbate
  Olive Spread + Olive Oil, Citric Acid
  Baking Sticks + Artificial Flavor, TBHQ

= Plant Milk
Tansy & Thorn: Filtered Water
  Almond Milk + Almonds, Sea Salt
  Cashew Milk + Cashews, Dates
  Oat Milk + Oats, Sea Salt
  Coconut Milk + Coconut Cream
Brindlecote: Filtered Water, Gellan Gum, Sunflower Lecithin
  Vanilla Almond Drink + Almonds, Cane Sugar, Natural Flavors
  Barista Oat Drink + Oats, Canola Oil, Dipotassium Phosphate
  Soy Drink + Soybeans, Carrageenan
  Chocolate Pea Drink + Pea Protein Isolate, Cocoa, Cane Sugar

= Bread
Ovenlore: Whole Wheat Flour, Water, Sea Salt
  Country Sourdough + Sourdough Culture
  Seeded Rye + Rye Flour, Sunflower Seeds, Flax Seeds
  Raisin Loaf + Raisins, Cinnamon, Yeast
  Oat Sandwich Bread + Oats, Honey, Yeast
Ladlecote: Enriched Wheat Flour, Water, Salt, Yeast
  White Sandwich Bread + High Fructose Corn Syrup, Calcium Propionate
  Honey Wheat Bread + Honey, Soybean Oil, DATEM
  Burger Buns + Cane Sugar, Azodicarbonamide
  Brioche Rolls + Eggs, Cane Sugar, Natural Flavors

= Tortillas & Wraps
Ovenlore: Sea Salt, Water
  Corn Tortillas + Stone Ground Corn, Lime
  Almond Flour Tortillas + Almond Flour, Tapioca Flour
  Whole Wheat Wraps + Whole Wheat Flour, Olive Oil
  Spinach Wraps + Whole Wheat Flour, Spinach, Avocado Oil
Fiesta Nine: Enriched Wheat Flour, Water, Salt
  Soft Taco Tortillas + Soybean Oil, Sodium Metabisulfite
  Tomato Wraps + Palm Oil, Red 40
  Low Carb Wraps + Cellulose, Sucralose
  Burrito Wraps + Canola Oil, Calcium Propionate

= Cereal
Mornwick Mill: Whole Grain Oats
  Toasted Oat Rings + Sea Salt
  Maple Flakes + Maple Syrup, Sea Salt
  Cinnamon Squares + Cinnamon, Cane Sugar
  Cocoa Clusters + Cocoa, Coconut Sugar
Wobblejack: Corn Flour, Cane Sugar, Salt
  Rainbow Loops + Red 40, Yellow 5, Blue 1, BHT
  Marshmallow Comets + High Fructose Corn Syrup, Gelatin, Artificial Flavor
  Cocoa Pillows + Cocoa, Palm Oil, Caramel Color
  Honey Puffs + Honey, Natural Flavors

= Granola & Oats
Mornwick Mill: Rolled Oats
  Old Fashioned Oats
  Steel Cut Oats
  Almond Honey Granola + Almonds, Honey, Coconut Oil
  Apple Cinnamon Granola + Apples, Cinnamon, Maple Syrup
Pippinwell: Rolled Oats, Cane Sugar
  Instant Maple Oatmeal + Natural Flavors, Guar Gum
  Berry Crunch Granola + Canola Oil, Strawberries, Citric Acid
  Protein Oatmeal Cup + Soy Protein Isolate, Sucralose
  Vanilla Granola + Sunflower Oil, Vanilla Extract

= Nut Butters
Tansy & Thorn: Sea Salt
  Creamy Almond Butter + Almonds
  Crunchy Peanut Butter + Peanuts
  Cashew Butter + Cashews
  Hazelnut Cocoa Spread + Hazelnuts, Cocoa, Dates
Oakenby: Peanuts, Cane Sugar, Salt
  Smooth Peanut Spread + Hydrogenated Rapeseed Oil
  Reduced Fat Peanut Spread + Corn Syrup Solids, Soy Protein Isolate
  Honey Peanut Spread + Honey, Palm Oil
  Choco Peanut Swirl + Cocoa, Artificial Flavor, Palm Oil

= Honey & Syrup
Larkenmoor: Honey
  Wildflower Honey
  Clover Honey
  Cinnamon Honey + Cinnamon
  Lemon Honey + Lemon Juice
Pippinwell:
  Pancake Syrup + Water, High Fructose Corn Syrup, Caramel Color, Artificial Flavor
  Sugar Free Syrup + Water, Sucralose, Cellulose Gum, Sodium Benzoate
  Amber Maple Syrup + Maple Syrup
  Agave Syrup + Agave Syrup

= Pasta
Ovenlore: Durum Wheat Semolina
  Spaghetti
  Penne Rigate
  Egg Tagliatelle + Eggs
  Spinach Fusilli + Spinach
Ladlecote: Enriched Wheat Flour
  Elbow Macaroni + Niacin, Ferrous Sulfate
  Mac & Cheese Dinner + Whey, Sodium Triphosphate, Yellow 5
  Creamy Shells + Modified Corn Starch, Soybean Oil, Monosodium Glutamate
  Chicken Noodles + Eggs, Chicken Fat, Maltodextrin

= Pasta Sauce
Tansy & Thorn: Tomatoes, Olive Oil, Sea Salt
  Tomato Basil Sauce + Basil
  Roasted Garlic Sauce + Garlic
  Spicy Arrabbiata + Chili Peppers
  Mushroom Marinara + Mushrooms, Onions
Ladlecote: Tomato Puree, Soybean Oil, Salt
  Classic Meat Sauce + Beef, Cane Sugar, Natural Flavors
  Four Cheese Sauce + Cheese, High Fructose Corn Syrup
  Creamy Alfredo + Cream, Modified Corn Starch, Xanthan Gum
  Garden Sauce + Carrots, Citric Acid

= Soup
Tansy & Thorn: Water, Onions, Sea Salt
  Lentil Vegetable Soup + Lentils, Carrots, Celery
  Butternut Squash Soup + Butternut Squash, Coconut Cream
  Bone Broth + Chicken Bones, Apple Cider Vinegar
  Tomato Bisque + Tomatoes, Cream
Ladlecote: Water, Salt, Modified Corn Starch
  Chicken Noodle Soup + Chicken, Wheat Flour, Monosodium Glutamate
  Cream of Mushroom Soup + Mushrooms, Soybean Oil, Whey
  Clam Chowder + Clams, Potatoes, Maltodextrin
  Beef Barley Soup + Beef, Barley, Caramel Color

= Beans & Grains
Tansy & Thorn: Water, Sea Salt
  Black Beans + Black Beans
  Chickpeas + Chickpeas
  Red Lentils + Red Lentils
  Tricolor Quinoa + Quinoa
Fiesta Nine: Water, Salt
  Refried Beans + Pinto Beans, Lard, Distilled Monoglycerides
  Baked Beans + Navy Beans, Brown Sugar, Caramel Color
  Cheesy Rice + Rice, Whey, Yellow 5, Maltodextrin
  Chili Beans + Kidney Beans, Corn Syrup Solids, Calcium Chloride

= Oils & Vinegars
Marrowby: Olive Oil
  Extra Virgin Olive Oil
  Lemon Olive Oil + Lemon Oil
  Garlic Olive Oil + Garlic
  Chili Olive Oil + Chili Peppers
Oakenby: Canola Oil
  Everyday Cooking Oil + Soybean Oil
  Butter Flavor Spray + Soy Lecithin, Artificial Flavor, Propellant
  Salad Oil Blend + Sunflower Oil
  Frying Oil + TBHQ, Dimethylpolysiloxane

= Condiments
Marrowby: Distilled Vinegar, Sea Salt
  Stone Ground Mustard + Mustard Seeds
  Avocado Mayo + Avocado Oil, Eggs
  Tomato Ketchup + Tomatoes, Dates
  Fermented Hot Sauce + Chili Peppers, Garlic
Fiesta Nine: Distilled Vinegar, Salt
  Sweet Ketchup + Tomato Puree, High Fructose Corn Syrup, Natural Flavors
  Ranch Dressing + Soybean Oil, Buttermilk, Monosodium Glutamate, Polysorbate 60
  Smoky Barbecue Sauce + Molasses, Caramel Color, Sodium Benzoate
  Burger Relish + Cucumbers, Cane Sugar, Xanthan Gum

= Canned Fish
Harborbell: Sea Salt
  Albacore Tuna + Tuna, Water
  Wild Pink Salmon + Salmon
  Sardines in Olive Oil + Sardines, Olive Oil
  Smoked Mackerel + Mackerel
Oakenby: Water, Salt
  Chunk Light Tuna + Tuna, Soy, Sodium Pyrophosphate
  Lemon Tuna Pouch + Tuna, Sunflower Oil, Natural Flavors
  Crab Flavored Bites + Pollock, Wheat Starch, Carrageenan, Artificial Flavor
  Tuna Salad Kit + Tuna, Soybean Oil, Cane Sugar

= Chips
Ridgeling: Potatoes, Avocado Oil
  Sea Salt Kettle Chips + Sea Salt
  Vinegar Kettle Chips + Apple Cider Vinegar, Sea Salt
  Sweet Potato Chips + Sweet Potatoes, Sea Salt
  Rosemary Chips + Rosemary, Sea Salt
Nibblewick: Corn, Canola Oil, Salt
  Blazing Cheese Puffs + Whey, Monosodium Glutamate, Red 40, Yellow 5
  Ranch Corn Chips + Maltodextrin, Onion Powder, Artificial Flavor
  Lime Tortilla Chips + Lime Juice, Citric Acid
  Barbecue Twists + Cane Sugar, Caramel Color, Natural Flavors

= Crackers
Ridgeling: Sea Salt
  Almond Flour Crackers + Almond Flour, Flax Seeds
  Seed Crisps + Pumpkin Seeds, Sunflower Seeds, Chia Seeds
  Rice Thins + Brown Rice
  Cassava Crackers + Cassava Flour, Olive Oil
Nibblewick: Enriched Wheat Flour, Soybean Oil, Salt
  Butter Rounds + High Fructose Corn Syrup, Artificial Flavor
  Cheddar Squares + Cheese, Paprika, TBHQ
  Soup Crackers + Baking Soda, Yeast
  Peanut Sandwich Crackers + Peanuts, Cane Sugar, Soy Lecithin

= Bars
Pippinwell: Dates
  Cashew Date Bar + Cashews
  Cocoa Almond Bar + Almonds, Cocoa
  Apple Pie Bar + Apples, Walnuts, Cinnamon
  Coconut Lemon Bar + Coconut, Lemon Juice
Nibblewick: Soy Protein Isolate, Palm Kernel Oil
  Triple Fudge Protein Bar + Cocoa, Sucralose, Maltitol
  Peanut Crunch Bar + Peanuts, Corn Syrup Solids
  Birthday Cake Bar + Cane Sugar, Red 40, Blue 1
  Keto Caramel Bar + Allulose, Natural Flavors

= Cookies
Ovenlore: Almond Flour, Coconut Sugar
  Chocolate Chip Cookies + Cocoa Butter, Cocoa, Sea Salt
  Ginger Snaps + Ginger, Molasses
  Oatmeal Cookies + Oats, Raisins
  Lemon Shortbread + Butter, Lemon Oil
Wobblejack: Enriched Wheat Flour, Cane Sugar, Palm Oil
  Cream Filled Cookies + High Fructose Corn Syrup, Cocoa, Soy Lecithin
  Frosted Animal Cookies + Red 40, Artificial Flavor, Titanium Dioxide
  Fudge Topped Rounds + Cocoa, Whey, Hydrogenated Rapeseed Oil
  Vanilla Wafers + Eggs, Natural Flavors

= Chocolate
Savorine: Cocoa Beans, Cocoa Butter, Coconut Sugar
  Dark Chocolate 72%
  Almond Sea Salt Chocolate + Almonds, Sea Salt
  Orange Dark Chocolate + Orange Oil
  Hazelnut Chocolate + Hazelnuts
Wobblejack: Cane Sugar, Cocoa Butter, Milk, Soy Lecithin
  Milk Chocolate Bar + Artificial Flavor
  Caramel Cups + High Fructose Corn Syrup, Palm Oil
  Candy Coated Drops + Red 40, Yellow 5, Blue 1
  Crispy Rice Chocolate + Rice, Barley Malt

= Nuts & Trail Mix
Savorine: Sea Salt
  Roasted Almonds + Almonds
  Pistachios + Pistachios
  Orchard Trail Mix + Walnuts, Raisins, Apples
  Maple Pecans + Pecans, Maple Syrup
Nibblewick: Peanuts, Salt
  Honey Roasted Peanuts + Cane Sugar, Honey, Xanthan Gum
  Party Mix + Corn, Soybean Oil, Monosodium Glutamate
  Candy Trail Mix + Raisins, Cane Sugar, Red 40
  Smoked Almonds + Almonds, Maltodextrin, Natural Flavors

= Water
Fjellbrook: Spring Water
  Spring Water
  Sparkling Spring Water + Carbon Dioxide
  Cucumber Water + Cucumber Juice
  Lemon Sparkling Water + Carbon Dioxide, Lemon Oil
Glimmerfizz: Water
  Electrolyte Water + Potassium Chloride, Magnesium Sulfate
  Vitamin Berry Water + Sucralose, Red 40, Citric Acid
  Peach Drops Water + Natural Flavors, Stevia Extract
  Sport Water + Cane Sugar, Blue 1

= Sparkling Drinks
Savorine: Sparkling Water
  Ginger Kombucha + Black Tea, Ginger, Kombucha Culture
  Raspberry Kombucha + Green Tea, Raspberries, Kombucha Culture
  Grapefruit Spritz + Grapefruit Juice
  Apple Spritz + Apple Juice
Glimmerfizz: Carbonated Water
  Classic Cola + High Fructose Corn Syrup, Caramel Color, Phosphoric Acid
  Zero Cola + Aspartame, Caramel Color, Potassium Benzoate
  Orange Pop + High Fructose Corn Syrup, Yellow 5, Red 40
  Monk Fruit Lemonade + Lemon Juice, Monk Fruit Extract

= Juice
Pippinwell:
  Pressed Apple Juice + Apples
  Orange Juice + Oranges
  Carrot Ginger Juice + Carrots, Ginger
  Beet Berry Juice + Beets, Strawberries, Lemon Juice
Glimmerfizz: Water, High Fructose Corn Syrup
  Fruit Punch + Red 40, Artificial Flavor
  Grape Drink + Grape Juice, Blue 1
  Tropical Drink + Pineapple Juice, Yellow 5
  Cranberry Cocktail + Cranberry Juice, Natural Flavors

= Coffee & Tea
Plumeridge:
  Highland Coffee Beans + Coffee
  Earl Grey Tea + Black Tea, Bergamot Oil
  Chamomile Tea + Chamomile
  Matcha Powder + Green Tea
Glimmerfizz: Water, Cane Sugar
  Vanilla Iced Coffee + Coffee, Milk, Carrageenan
  Peach Iced Tea + Black Tea, Natural Flavors, Citric Acid
  Caramel Creamer + Soybean Oil, Artificial Flavor, Dipotassium Phosphate
  Diet Lemon Tea + Black Tea, Aspartame, Potassium Sorbate

= Ice Cream
Frostenby: Cream, Milk, Eggs
  Vanilla Bean Ice Cream + Honey, Vanilla Extract
  Dark Cocoa Ice Cream + Cocoa, Maple Syrup
  Strawberry Ice Cream + Strawberries, Cane Sugar
  Mint Chip Ice Cream + Mint, Cocoa, Cane Sugar
Wobblejack: Skim Milk, Corn Syrup Solids, Guar Gum
  Cookie Dough Tub + Wheat Flour, Soybean Oil, Polysorbate 80
  Bubblegum Swirl + Red 40, Blue 1, Artificial Flavor
  Light Vanilla Tub + Sucralose, Carrageenan
  Fudge Pops + Cocoa, Maltodextrin

= Frozen Pizza
Ovenlore: Whole Wheat Flour, Tomatoes, Mozzarella, Olive Oil, Sea Salt
  Margherita Pizza + Basil
  Garden Pizza + Bell Peppers, Mushrooms
  Four Cheese Pizza + Gouda, Parmesan
  Spinach Feta Pizza + Spinach, Feta
Ladlecote: Enriched Wheat Flour, Tomato Puree, Soybean Oil, Imitation Mozzarella
  Pepperoni Pizza + Pork, Sodium Nitrite, BHA
  Stuffed Crust Pizza + Cheese, Modified Corn Starch
  Breakfast Pizza + Eggs, Bacon, Sodium Nitrite
  Ham Calzones + Ham, Sodium Phosphate, Cane Sugar

= Frozen Vegetables
Frostenby:
  Garden Peas + Peas
  Broccoli Florets + Broccoli
  Riced Cauliflower + Cauliflower
  Sweet Corn + Corn
Ladlecote: Salt, Canola Oil
  Crinkle Fries + Potatoes, Sodium Acid Pyrophosphate
  Cheesy Broccoli + Broccoli, Whey, Yellow 5
  Onion Rings + Onions, Enriched Wheat Flour, Monosodium Glutamate
  Teriyaki Vegetables + Green Beans, Soy Sauce, Cane Sugar

= Oral Hygiene
Velmoray: Water, Glycerin, Hydrated Silica
  Mint Toothpaste + Peppermint Oil, Xylitol
  Kids Berry Toothpaste + Xylitol, Strawberry Extract
Lumorra: [Sodium Fluoride 0.24%] Water, Sorbitol, Sodium Lauryl Sulfate
  Whitening Toothpaste + Titanium Dioxide, Saccharin, Blue 1
  Sensitive Toothpaste + Potassium Nitrate, Cocamidopropyl Betaine

= Personal Care
Velmoray: [Zinc Oxide 20%] Coconut Oil, Beeswax, Shea Butter
  Mineral Sunscreen SPF 30
  Baby Sunscreen SPF 40 + Chamomile Extract
Lumorra: [Oxybenzone 5%, Octinoxate 7%] Water, Fragrance
  Sport Sunscreen SPF 50 + Methylparaben
  Clear Spray SPF 30 + Alcohol Denat, Propellant
Velmoray: Coconut Oil, Arrowroot Powder, Baking Soda
  Cedar Deodorant + Cedarwood Oil
  Unscented Deodorant
Lumorra: [Aluminum Zirconium 19%] Cyclopentasiloxane, Fragrance
  Fresh Sport Antiperspirant + Talc
  Powder Soft Antiperspirant + BHT
Velmoray: Olive Oil, Beeswax
  Calendula Balm + Calendula Extract
  Lavender Rescue Balm + Lavender Oil
Lumorra: [Bacitracin 500 Units] Petrolatum, Mineral Oil
  First Aid Ointment
  Pain Relief Ointment + Fragrance, Methylparaben
Velmoray: Aloe Vera Juice, Jojoba Oil
  Aloe Face Cream + Shea Butter
  Rose Body Lotion + Rose Water, Vitamin E
Lumorra: [Dimethicone 1.2%] Water, Glycerin
  Daily Moisture Lotion + Fragrance, Propylparaben
  Hand Repair Cream + Petrolatum, Phenoxyethanol

= Household
Brightwell Ridge: Water, Soapberry Extract
  Free & Clear Detergent + Baking Soda
  Lavender Detergent + Lavender Oil
Lumorra: Water, Sodium Laureth Sulfate
  Ocean Burst Detergent + Fragrance, Optical Brightener
  Color Guard Pods + Blue 1, Polyvinyl Alcohol
Brightwell Ridge: Water, Coconut Soap
  Lemon Dish Soap + Lemon Oil
  Dishwasher Powder + Washing Soda, Citric Acid
Lumorra: Water, Sodium Lauryl Sulfate
  Green Apple Dish Liquid + Fragrance, Yellow 5
  Power Dish Tabs + Methylisothiazolinone

= Pet Food
Dapplewick: Sweet Potatoes
  Salmon Dog Chews + Salmon
  Chicken Dog Bites + Chicken
Nibblewick: Wheat Flour, Corn Syrup Solids
  Bacon Dog Strips + Artificial Flavor, Red 40, BHA
  Cheesy Cat Snacks + Whey, Yellow 5

= Spices & Herbs
Hearthbloom:
  Ground Cinnamon + Cinnamon
  Smoked Paprika + Paprika
  Turmeric Powder + Turmeric
  Cumin Seeds + Cumin Seeds
  Black Peppercorns + Black Pepper
  Dried Oregano + Oregano
  Bay Leaves + Bay Leaves
  Garlic Powder + Garlic
  Ground Ginger + Ginger
  Chili Flakes + Chili Peppers
  Whole Nutmeg + Nutmeg
  Cardamom Pods + Cardamom
  Italian Herb Blend + Basil, Oregano, Rosemary
  Taco Seasoning + Chili Peppers, Cumin Seeds, Garlic, Sea Salt
  Curry Powder + Turmeric, Cumin Seeds, Ginger
`
