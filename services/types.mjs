// Writes generated.ts: types for the resolvers, from the contract.
import { readFileSync, writeFileSync } from 'node:fs';
import { codegen } from '@graphql-codegen/core';
import * as typescript from '@graphql-codegen/typescript';
import * as resolvers from '@graphql-codegen/typescript-resolvers';
import { parse } from 'graphql';

const config = {
  enumsAsTypes: true,
  useTypeImports: true,
  contextType: './world.ts#Context',
  // A resolver may answer a part of a type: the rest comes from the type's own resolvers, or is missing.
  defaultMapper: 'Partial<{T}>',
  // The records that stand behind a type.
  mappers: {
    AdministrativeDivision: './regions/data.ts#RegionRow',
    Bookmark: './bookmarks/data.ts#BookmarkRow',
    ChildCommentWithRelationsGraphql: './comments/data.ts#CommentRow',
    CommentsWithRelationsGraphql: './comments/data.ts#ShownComment',
    Dish: './dishes/data.ts#DishRow',
    DrinkWithRelationsGraphql: './places/data.ts#PlaceRow',
    EventTop: './events/data.ts#EventRow',
    EventWithRelationGraphql: './events/data.ts#EventRow',
    FeedbackWithRelationsGraphql: './feedback/data.ts#FeedbackRow',
    Follow: './users/data.ts#FollowRow',
    FoodWithRelationsGraphql: './places/data.ts#PlaceRow',
    GoodsTop: './goods/data.ts#GoodsRow',
    GoodsWithRelationGraphql: './goods/data.ts#GoodsRow',
    LocationWithRelationsGraphql: './places/data.ts#LocationRow',
    MyLocation: './visits/data.ts#VisitRow',
    PersonalLocation: './personalPlaces/data.ts#PersonalPlaceRow',
    PlanWithRelationGraphql: './plans/data.ts#PlanRow',
    PostsWithRelationsGraphql: './posts/data.ts#PostRow',
    Profile: './accounts/data.ts#AccountRow',
    SpaWithRelationsGraphql: './places/data.ts#PlaceRow',
    StayWithRelationsGraphql: './places/data.ts#PlaceRow',
    StoreWithRelationGraphql: './stores/data.ts#StoreRow',
    TaskWithRelationGraphql: './plans/data.ts#TaskRow',
    TopList: './topLists/data.ts#TopListRow',
    TopPlace: './places/data.ts#PlaceRow',
    TransportTop: './transports/data.ts#TransportRow',
    TransportWithRelationGraphql: './transports/data.ts#TransportRow',
    User: './accounts/data.ts#AccountRow',
    VoucherLocationWithRelationsGraphql: './vouchers/data.ts#VoucherPlace',
    VoucherWithRelationsGraphql: './vouchers/data.ts#VoucherRow',
    WhereWithRelationsGraphql: './places/data.ts#PlaceRow',
  },
};

const schema = parse(readFileSync(new URL('schema.graphql', import.meta.url), 'utf8'));
const types = await codegen({
  filename: 'generated.ts',
  schema,
  documents: [],
  plugins: [{ typescript: {} }, { resolvers: {} }],
  pluginMap: { typescript, resolvers },
  config,
});
writeFileSync(new URL('generated.ts', import.meta.url), types);
