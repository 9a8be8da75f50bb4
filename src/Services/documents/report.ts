import { graphql } from './graphql';

export const CREATE_REPORT_MUTATION = graphql(`
  mutation createReport($input: ReportRequest!) {
    createReport(input: $input)
  }
`);
